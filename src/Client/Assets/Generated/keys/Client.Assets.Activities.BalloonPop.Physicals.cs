///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.BalloonPop.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.BalloonPop;

/// <summary>
/// Names the balloon activity's assets as keys, numbered by position from BalloonPopReadyScreen at
/// 0 to RoundItem at 3.
/// </summary>
public enum Physicals
{
	BalloonPopReadyScreen,
	BalloonSprite,
	ClickableBackground,
	RoundItem,
}
