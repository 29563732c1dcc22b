///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Monster.Physicals_.Blob.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Monster.Physicals_;

/// <summary>
/// Curve keys for three blob kinds, in groups of left eye, mouth and right eye starting at 0, 3 and
/// 6; DinoBlobMouthCurves is thus 3 + 1 = 4.
/// </summary>
public enum Blob
{
	BlobLeftEyeCurves,
	BlobMouthCurves,
	BlobRightEyeCurves,
	DinoBlobLeftEyeCurves,
	DinoBlobMouthCurves,
	DinoBlobRightEyeCurves,
	FlyingBlobLeftEyeCurves,
	FlyingBlobMouthCurves,
	FlyingBlobRightEyeCurves,
}
