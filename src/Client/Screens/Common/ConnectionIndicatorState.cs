namespace Client.Screens.Common;

/// <summary>The states that a <see cref="ConnectionIndicator"/> can show. Each is also the name of an animator trigger.</summary>
public enum ConnectionIndicatorState
{
    Standby,
    Connecting,
    Connected,
    Failed,
}
