///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Bat.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_;

public enum Bat
{
	/// <summary>
	/// Keys the Bat actor's controller and its left and right eye curves; Actors.Bat is a separate
	/// key.
	/// </summary>
	BatController,
	LeftEyeCurves,
	RightEyeCurves,
}
