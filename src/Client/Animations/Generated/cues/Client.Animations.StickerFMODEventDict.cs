///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.StickerFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Maps the sticker's enter, idle, exit, level-up and return animations to one FMOD event each,
/// with a new table built per call.
/// </summary>
public sealed class StickerFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// "StickerExit" takes the Xp event from the UI bank, while the other four use the Storybook
	/// bank, so loading Storybook alone leaves that cue without its event. Cue names follow no
	/// single pattern, so copy them exactly.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "StickerEnter", new()
		{
			{ "enter", new() { FMODEventKey = global::Client.FMOD.Banks.Storybook.sfx.Activities.Storybook.stickerEnter } },
		} },
		{ "StickerIdle", new()
		{
			{ "StickerIdle", new() { FMODEventKey = global::Client.FMOD.Banks.Storybook.sfx.Activities.Storybook.stickerIdle } },
		} },
		{ "StickerExit", new()
		{
			{ "exit", new() { FMODEventKey = global::Client.FMOD.Banks.UI.sfx.World.Xp } },
		} },
		{ "StickerLevelUp", new()
		{
			{ "level_up", new() { FMODEventKey = global::Client.FMOD.Banks.Storybook.sfx.Activities.Storybook.stickerLevelUp } },
		} },
		{ "StickerExitReturn", new()
		{
			{ "ExitReturn", new() { FMODEventKey = global::Client.FMOD.Banks.Storybook.sfx.Activities.Storybook.stickerExitReturn } },
		} },
	};
}
