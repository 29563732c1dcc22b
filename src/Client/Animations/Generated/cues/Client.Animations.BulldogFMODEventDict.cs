///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.BulldogFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Maps the bulldog's sleeping and cooking animations to FMOD events, with one cue per animation
/// and a different sound for each.
/// </summary>
public sealed class BulldogFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// Lookup goes by animation, then cue: "Cooking_Idle1" then "BulldogStirring" gives the
	/// stirring event. Cue names need only be unique within their animation, but a repeated
	/// animation key would make the initializer throw ArgumentException when this runs.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "Idle_Sleep", new()
		{
			{ "BulldogSnoring", new() { FMODEventKey = global::Client.FMOD.Banks.World.sfx.World._Misc_.BulldogSnoring } },
		} },
		{ "Cooking_Idle1", new()
		{
			{ "BulldogStirring", new() { FMODEventKey = global::Client.FMOD.Banks.World.sfx.World._Misc_.BulldogStirring } },
		} },
		{ "Cooking_Idle2", new()
		{
			{ "BulldogChopping2", new() { FMODEventKey = global::Client.FMOD.Banks.World.sfx.World._Misc_.BulldogChopping2 } },
		} },
		{ "Cooking_Idle4", new()
		{
			{ "BulldogChopping", new() { FMODEventKey = global::Client.FMOD.Banks.World.sfx.World._Misc_.BulldogChopping } },
		} },
	};
}
