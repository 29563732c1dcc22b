///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.NumberMatchUp.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.NumberMatchUp;

/// <summary>
/// Holds the NumberMatchUp ready screen key; being the sole member at 0, it cannot be told apart
/// from an unset value.
/// </summary>
public enum Physicals
{
	NumberMatchUpReadyScreen,
}
