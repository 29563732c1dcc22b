///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.BlobFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Maps the blob's animation cues to FMOD events; the bounce and the jump-in both play BlobJumpIn.
/// </summary>
public sealed class BlobFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// The outer key is the animation and the inner key the cue, so "Bounce" then "Blob_Bounce"
	/// yields BlobJumpIn. Changing one entry's event leaves the other as it is.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "Bounce", new()
		{
			{ "Blob_Bounce", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.BlobJumpIn } },
		} },
		{ "Jump_In", new()
		{
			{ "Jump_In", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.BlobJumpIn } },
		} },
	};
}
