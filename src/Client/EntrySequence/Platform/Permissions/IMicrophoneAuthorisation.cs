using System.Threading.Tasks;

namespace Client.Permissions;

/// <summary>The microphone permission prompt of an Apple device.</summary>
internal interface IMicrophoneAuthorisation
{
    bool IsAuthorised { get; }

    Task Request();
}
