///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.RobotTalk.UI.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.RobotTalk;

/// <summary>
/// Interface keys for RobotTalk; eye names count from 1 and mouth names from 0, and each set is
/// contiguous. RobotEye1 to RobotEye3 are 10 to 12, while RobotMouth0 to RobotMouth4 are 15 to 19.
/// </summary>
public enum UI
{
	BadFace,
	ButtonPlay,
	ButtonRecord,
	ButtonRobottalk,
	GoodFace,
	GreatFace,
	IconLightbulbOutline,
	IconLightbulb,
	ListeningFace,
	NormalFace,
	RobotEye1,
	RobotEye2,
	RobotEye3,
	RobotHeart,
	RobotHorLine,
	RobotMouth0,
	RobotMouth1,
	RobotMouth2,
	RobotMouth3,
	RobotMouth4,
	RobotScreenLines,
	RobotSoundwave,
	RobotFace,
	RobotTalkHud,
	RobotTextBox,
	ScrollingSpeech,
	SilentFace,
	SpeechActive,
	SpeechBack,
	SpeechReady,
}
