///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.RobotTalk.Effects.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.RobotTalk;

/// <summary>
/// Effect keys for RobotTalk; RobotSuperWowEffect precedes RobotWowEffect, so the super form has
/// the lower value, 0 against 1.
/// </summary>
public enum Effects
{
	RobotSuperWowEffect,
	RobotWowEffect,
	SpeakingEffect,
}
