namespace GameEngine;

/// <summary>How a call of the sound system ended. Messages print the name and <see cref="SoundResults.Text"/>.</summary>
public enum SoundResult
{
    OK = 0,
    ERR_NET_SOCKET_ERROR = 43,
    ERR_EVENT_ALREADY_LOADED = 70,
    ERR_INVALID_HANDLE = 1001,
    ERR_NOT_FOUND = 1002,
    ERR_BAD_DATA = 1003,
}
