///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Storybook.Images.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Storybook;

/// <summary>
/// Keys the storybook title page thumbnails, one entry per book topic, with values 0 to 41 taken
/// from declaration order. That order is neither alphabetical nor a teaching sequence: Animals1 is
/// 0, Animals3 is 2 and Animals2 is 38, while Numbers13To20 at 22 comes before Numbers7To12 at 23.
/// Look entries up by name rather than by arithmetic on a neighbour. The two colour topics have
/// separate UK and US entries, such as IntroToColoursUK at 36 and IntroToColoursUS at 37.
/// </summary>
public enum Images
{
	TitlePageAnimals1Thumbnail,
	TitlePageColouredThingsUKThumbnail,
	TitlePageAnimals3Thumbnail,
	TitlePageBasicDescriptionsThumbnail,
	TitlePageThings2Thumbnail,
	TitlePageColouredThingsUSThumbnail,
	TitlePageThings1Thumbnail,
	TitlePageDescriptions2Thumbnail,
	TitlePageDoYouLikeThumbnail,
	TitlePageFamilyThumbnail,
	TitlePageFruit1Thumbnail,
	TitlePageFruit2Thumbnail,
	TitlePageFurnitureThumbnail,
	TitlePageRoomsInAHouseThumbnail,
	TitlePageHowAreYouThumbnail,
	TitlePageNumbers1To6Thumbnail,
	TitlePageHowOldAreYouThumbnail,
	TitlePageInstructions1Thumbnail,
	TitlePageInstructions2Thumbnail,
	TitlePageIntroductionsThumbnail,
	TitlePageIntroToNegativesThumbnail,
	TitlePageIntroToPresentContinuousThumbnail,
	TitlePageNumbers13To20Thumbnail,
	TitlePageNumbers7To12Thumbnail,
	TitlePageOurWorld1Thumbnail,
	TitlePagePeopleAndOtherBeingsThumbnail,
	TitlePageIntroToPluralsThumbnail,
	TitlePageIntroToPossessiveAdjectivesThumbnail,
	TitlePagePresentContinuous2Thumbnail,
	TitlePageSchoolItemsThumbnail,
	TitlePageSubjectPronounsThumbnail,
	TitlePageTheseAndThoseThumbnail,
	TitlePageThisAndThatThumbnail,
	TitlePageToysThumbnail,
	TitlePageVehiclesThumbnail,
	TitlePageWeatherThumbnail,
	TitlePageIntroToColoursUKThumbnail,
	TitlePageIntroToColoursUSThumbnail,
	TitlePageAnimals2Thumbnail,
	TitlePageIntroToYesNoQuestionsThumbnail,
	TitlePageYesNoQuestionsWithAdjectivesThumbnail,
	TitlePageYesNoQuestionsWithPresentContinuousThumbnail,
}
