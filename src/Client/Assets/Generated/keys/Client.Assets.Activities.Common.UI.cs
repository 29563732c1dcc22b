///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Common.UI.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Common;

/// <summary>
/// Names shared interface assets as keys, numbered by position from BookPageCurl at 0 to
/// Transparent at 5.
/// </summary>
public enum UI
{
	BookPageCurl,
	DictaphoneButton,
	MicrophoneOverlay,
	RecordButton,
	SoundIcon,
	Transparent,
}
