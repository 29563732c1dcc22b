///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.BlobDinoFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Maps the dinosaur blob's "Enter" animation and its "Jump_In" cue to the FMOD event BlobJumpIn.
/// </summary>
public sealed class BlobDinoFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// Lookup goes by animation, then cue; both keys are case-sensitive because the dictionaries
	/// use the default string comparer.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "Enter", new()
		{
			{ "Jump_In", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.BlobJumpIn } },
		} },
	};
}
