///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.NurseryRhyme_.Rhymes.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.NurseryRhyme_;

/// <summary>
/// Ten nursery rhyme keys, valued 0 to 9; N12345 starts with a letter because a C# identifier
/// cannot begin with a digit, and it is the default.
/// </summary>
public enum Rhymes
{
	N12345,
	AllTheFish,
	FiveLittleDucks,
	FiveLittleMonkeys,
	HappyAndYouKnowIt,
	HeadShouldersKneesAndToes,
	ICanSeeARainbow,
	IncyWincySpider,
	TheWheelsOnTheBus,
	TwinkleTwinkleLittleStar,
}
