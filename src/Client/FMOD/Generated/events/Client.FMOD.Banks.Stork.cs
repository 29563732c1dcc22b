///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.Stork.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.Stork.sfx.Character
{
	/// <summary>
	/// Its flap is a different key from Flap in the Stork enum, which has a capital and the value
	/// 20.
	/// </summary>
	public enum Bat
	{
		flap,
	}
}

namespace Client.FMOD.Banks.Stork.sfx.Character
{
	/// <summary>
	/// Several names differ only by an underscore and are separate events: Artclass_LookCloser is 3
	/// and Artclass_Look_Closer is 8, Artclass_TalkEnter is 1 and Artclass_Talk_Enter is 12. Both
	/// spellings compile, so a slip selects another sound without an error.
	/// </summary>
	public enum Stork
	{
		Artclass_TalkIdle,
		Artclass_TalkEnter,
		Artclass_JumpOffBox,
		Artclass_LookCloser,
		Idle,
		Idle_Sitting,
		Talk_Sitting,
		Artclass_Wow,
		Artclass_Look_Closer,
		Run,
		Artclass_LookPositive,
		Artclass_Look_Closer_Idle,
		Artclass_Talk_Enter,
		Songs_Flute_End,
		Artclass_LookPainting1,
		Artclass_Talk_Crossout,
		Walk,
		Storybook_TakeOut,
		Artclass_Look_Idle_Painting,
		Artclass_EnterScreen,
		Flap,
		Artclass_Talk_Loop,
		Artclass_Talk,
		Artclass_LookNegative,
		Storybook_PutAway,
		Artclass_TakeOutArtbox,
		Artclass_Yay,
		Artclass_LookIdle,
		Artclass_Look_Idle_Bubble,
		Artclass_Nay,
		Songs_Flute_Idle,
		Idle_Sitting_Attention,
	}
}

