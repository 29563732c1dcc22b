///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.LittleCreaturesContainerFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Gives the creatures container its movement sound, using one FMOD event for both animations that
/// have a cue.
/// </summary>
public sealed class LittleCreaturesContainerFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// "blob_moving" can appear twice because keys need be unique only within their own inner
	/// dictionary; changing the sound for both animations means editing both entries.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "Enter", new()
		{
			{ "blob_moving", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.BlobMoving } },
		} },
		{ "WowSurround", new()
		{
			{ "blob_moving", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.BlobMoving } },
		} },
	};
}
