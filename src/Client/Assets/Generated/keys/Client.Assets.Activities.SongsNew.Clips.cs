///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.SongsNew.Clips.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.SongsNew;

/// <summary>
/// Clip keys for SongsNew in two runs: the question clips at 0 to 10, then YesNoNod at 11 and
/// YesNoShake at 12, so a new question clip shifts both.
/// </summary>
public enum Clips
{
	QuestionPoint,
	QuestionPointAway,
	QuestionGreet,
	QuestionBow,
	QuestionHug,
	QuestionFly,
	QuestionDrive,
	QuestionRobot,
	QuestionThrow,
	QuestionFeet,
	QuestionHands,
	YesNoNod,
	YesNoShake,
}
