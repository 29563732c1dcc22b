///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Intro.IntroCam.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Intro;

/// <summary>
/// Names the intro's camera objects at 1 to 3, after GenderSwapEffect, which is 0 and so the
/// default.
/// </summary>
public enum IntroCam
{
	GenderSwapEffect,
	IntroCamParent,
	IntroCamFly,
	IntroCamTest,
}
