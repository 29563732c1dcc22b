///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.MemoryMatch_.RewardImages.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.MemoryMatch_;

/// <summary>
/// Twenty reward image keys for MemoryMatch_, valued 0 to 19; the order is not fully alphabetical,
/// for ImageFlitch precedes ImageBrom, so sorting the names would change existing values.
/// </summary>
public enum RewardImages
{
	ImageAfternoontea,
	ImageFlitch,
	ImageBrom,
	ImageCake,
	ImageCamping,
	ImageFlowers,
	ImageHelicopter,
	ImageMeatballs,
	ImageMice,
	ImagePebbin,
	ImagePicnic,
	ImageReef,
	ImageRobodog,
	ImageBolto,
	ImageSafari,
	ImageSausagetree,
	ImageShops,
	ImageSlide,
	ImageCorra,
	ImageSuperhero,
}
