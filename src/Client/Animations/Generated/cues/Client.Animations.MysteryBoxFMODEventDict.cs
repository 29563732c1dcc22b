///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.MysteryBoxFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Links the mystery box's opening, bouncing and disappearing animations to one FMOD event each,
/// all from the GMSequence bank.
/// </summary>
public sealed class MysteryBoxFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// Cue keys are matched by exact spelling and case, as in "boxopen", "BoxBounce" and
	/// "boxDissapear", so renaming one here also requires renaming the cue that looks it up.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "Activate", new()
		{
			{ "boxopen", new() { FMODEventKey = global::Client.FMOD.Banks.GMSequence.sfx.Activities.GMSequence.boxopen } },
		} },
		{ "Bounce", new()
		{
			{ "BoxBounce", new() { FMODEventKey = global::Client.FMOD.Banks.GMSequence.sfx.Activities.GMSequence.boxbounce } },
		} },
		{ "Disappear", new()
		{
			{ "boxDissapear", new() { FMODEventKey = global::Client.FMOD.Banks.GMSequence.sfx.Activities.GMSequence.boxDissapear } },
		} },
	};
}
