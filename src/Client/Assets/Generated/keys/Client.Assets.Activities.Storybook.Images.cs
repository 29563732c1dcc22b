///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Storybook.Images.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Storybook;

public enum Images
{
	TitlePageAnimals1Thumbnail,
	TitlePageColouredThingsUKThumbnail,
	TitlePageFamilyThumbnail,
	TitlePageFruit1Thumbnail,
	TitlePageFurnitureThumbnail,
	TitlePageNumbers1To6Thumbnail,
	TitlePageIntroductionsThumbnail,
	TitlePagePresentContinuous2Thumbnail,
	TitlePageToysThumbnail,
	TitlePageVehiclesThumbnail,
	TitlePageWeatherThumbnail,
	TitlePageIntroToColoursUKThumbnail,
	TitlePageIntroToColoursUSThumbnail,
}
