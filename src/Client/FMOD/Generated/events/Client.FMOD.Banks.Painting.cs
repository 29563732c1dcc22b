///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.Painting.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.Painting.sfx.Activities
{
	/// <summary>
	/// The CountingWonStars members are scattered: 1 to 6 have the values 20, 9, 22, 26, 12 and 4.
	/// Adding a star count to CountingWonStars1 would therefore reach unrelated events.
	/// PaintSplatter (0) and SplatterPaint (3) are separate keys.
	/// </summary>
	public enum Painting
	{
		PaintSplatter,
		StudentWriting,
		RedWordClick,
		SplatterPaint,
		CountingWonStars6,
		IncorrectAnswerStorkCheck,
		StorkHandsBehindBack,
		CollectStar,
		EaselShake,
		CountingWonStars2,
		Correct_Answer_Bling_11,
		UI_Tick_Stork,
		CountingWonStars5,
		StorkCheckWork,
		IncorrectAnswer,
		CameraZoom,
		EaselSetUp,
		UI_Cross,
		ButtonClick,
		UI_Cross_Stork,
		CountingWonStars1,
		KidsLaughingPaintThrow,
		CountingWonStars3,
		EaselShrink,
		EaselDisappear,
		SelectEasel,
		CountingWonStars4,
		ArtBoxOpen,
		UI_Tick,
		StorkClapping,
	}
}

namespace Client.FMOD.Banks.Painting.vo.Activities
{
	/// <summary>
	/// Same simple name as the sfx enum, so using both needs a qualified name or an alias.
	/// </summary>
	public enum Painting
	{
		ArtClass_Corra_Answer,
		ArtClass_Corra_Question,
		voProgrammerSound,
	}
}

