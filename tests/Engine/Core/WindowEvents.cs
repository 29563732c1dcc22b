using SDL;

namespace Tests.Core;

/// <summary>Sends the events with which the system reports changes of the window.</summary>
internal static class WindowEvents
{
    public static unsafe void Send(SDL_EventType type)
    {
        var sent = new SDL_Event { type = (uint)type };
        SDL3.SDL_PushEvent(&sent);
    }
}
