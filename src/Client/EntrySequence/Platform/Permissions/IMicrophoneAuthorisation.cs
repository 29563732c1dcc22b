using System.Threading.Tasks;

namespace Client.Permissions;

/// <summary>The microphone permission prompt of an Apple device. Not used at present.</summary>
internal interface IMicrophoneAuthorisation
{
    bool IsAuthorised { get; }

    Task Request();
}
