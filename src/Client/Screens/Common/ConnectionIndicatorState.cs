namespace Client.Screens.Common;

public enum ConnectionIndicatorState
{
    Standby,
    Connecting,
    Connected,
    Failed,
}
