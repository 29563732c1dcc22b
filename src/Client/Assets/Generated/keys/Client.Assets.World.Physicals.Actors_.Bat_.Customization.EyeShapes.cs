///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Bat_.Customization.EyeShapes.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Bat_.Customization;

public enum EyeShapes
{
	/// <summary>
	/// Keys the Bat's eye shapes; the number in each name equals its value, from Eye000Default at 0
	/// to Eye008Love at 8, which holds only while no number is skipped.
	/// </summary>
	Eye000Default,
	Eye001Blink,
	Eye002Happy,
	Eye003Squint,
	Eye004Sad,
	Eye005Sleep,
	Eye006Angry,
	Eye007Wut,
	Eye008Love,
}
