///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Common.Content.Props.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Common.Content;

/// <summary>
/// Names the props shared by activities as asset keys, numbered by position, so PaintBrush2 has the
/// value 5 and follows PaintBrush at 4.
/// </summary>
public enum Props
{
	ArtPalette,
	BluePaintBucket,
	Microphone,
	Mushroom,
	PaintBrush,
	PaintBrush2,
	PaintTube,
	Prop,
	RedPaintBucket,
	Storybook,
	YellowPaintBucket,
}
