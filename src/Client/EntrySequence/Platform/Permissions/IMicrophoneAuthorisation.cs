using System.Threading.Tasks;

namespace Client.Permissions;

/// <summary>The question of an Apple device to its user.</summary>
internal interface IMicrophoneAuthorisation
{
    bool IsAuthorised { get; }

    Task Request();
}
