namespace GameEngine;

/// <summary>The results of calls to the sound system. <see cref="SoundResults.Text"/> describes them in words.</summary>
/// <remarks>The engine returns neither <c>ERR_NET_SOCKET_ERROR</c> nor <c>ERR_EVENT_ALREADY_LOADED</c> at present.</remarks>
public enum SoundResult
{
    OK = 0,
    ERR_NET_SOCKET_ERROR = 43,
    ERR_EVENT_ALREADY_LOADED = 70,
    ERR_INVALID_HANDLE = 1001,
    ERR_NOT_FOUND = 1002,
    ERR_BAD_DATA = 1003,
}
