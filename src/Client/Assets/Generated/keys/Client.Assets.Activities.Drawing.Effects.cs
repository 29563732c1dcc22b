///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Drawing.Effects.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Drawing;

/// <summary>
/// Effect keys for the Drawing activity; because one key precedes the paint splats,
/// PaintSplatEffect1 to PaintSplatEffect5 have values 1 to 5, matching their names.
/// </summary>
public enum Effects
{
	ArtBoxOpeningParticle,
	PaintSplatEffect1,
	PaintSplatEffect2,
	PaintSplatEffect3,
	PaintSplatEffect4,
	PaintSplatEffect5,
	PaintingEffect,
	StarCollect,
	StarSpawn,
	WowCameraPaintSplat,
	WowPaintFrenzyEffect,
	WritingPaintEffect,
}
