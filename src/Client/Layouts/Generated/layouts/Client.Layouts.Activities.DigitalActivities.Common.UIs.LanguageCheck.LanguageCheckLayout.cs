///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.Common.UIs.LanguageCheck.LanguageCheckLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.Common.UIs.LanguageCheck;

public class LanguageCheckLayout
{
	public LanguageCheckLayout(global::GameEngine.SceneObject root)
	{
		BackgroundRectTransform = root.Find("Background")!.Get<global::GameEngine.UiRect>()!;
		GrammarSentenceText = root.Find("GrammarSentence")!.Get<global::GameEngine.UiText>()!;
		GrammarSentenceButton = root.Find("GrammarSentence")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		PaginationSceneObject = root.Find("Pagination")!;
		ButtonLeftSceneObject = root.Find("Pagination/ButtonLeft")!;
		ButtonLeftButton = root.Find("Pagination/ButtonLeft")!.Get<global::GameEngine.UiButton>()!;
		PaginationText = root.Find("Pagination/Text")!.Get<global::GameEngine.UiText>()!;
		ButtonRightSceneObject = root.Find("Pagination/ButtonRight")!;
		ButtonRightButton = root.Find("Pagination/ButtonRight")!.Get<global::GameEngine.UiButton>()!;
		LayoutSceneObject = root.Find("Layout")!;
		Row1SceneObject = root.Find("Layout/Row1")!;
		Row2SceneObject = root.Find("Layout/Row2")!;
		TextSceneObject = root.Find("Text")!;
		SentenceLeftImage = root.Find("Text/LeftImage")!.Get<global::GameEngine.UiImage>()!;
		SentenceText = root.Find("Text/Sentence")!.Get<global::GameEngine.UiText>()!;
		SentenceContentSizeFitter = root.Find("Text/Sentence")!.Get<global::GameEngine.UiSizeFitter>()!;
		CardPaginationSceneObject = root.Find("CardPagination")!;
		LeftCardPaginationButton = root.Find("CardPagination/LeftButton")!.Get<global::GameEngine.UiButton>()!;
		RightCardPaginationButton = root.Find("CardPagination/RightButton")!.Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.UiRect BackgroundRectTransform { get; private set; }
	
	public global::GameEngine.UiText GrammarSentenceText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton GrammarSentenceButton { get; private set; }
	
	public global::GameEngine.SceneObject PaginationSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject ButtonLeftSceneObject { get; private set; }
	
	public global::GameEngine.UiButton ButtonLeftButton { get; private set; }
	
	public global::GameEngine.UiText PaginationText { get; private set; }
	
	public global::GameEngine.SceneObject ButtonRightSceneObject { get; private set; }
	
	public global::GameEngine.UiButton ButtonRightButton { get; private set; }
	
	public global::GameEngine.SceneObject LayoutSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject Row1SceneObject { get; private set; }
	
	public global::GameEngine.SceneObject Row2SceneObject { get; private set; }
	
	public global::GameEngine.SceneObject TextSceneObject { get; private set; }
	
	public global::GameEngine.UiImage SentenceLeftImage { get; private set; }
	
	public global::GameEngine.UiText SentenceText { get; private set; }
	
	public global::GameEngine.UiSizeFitter SentenceContentSizeFitter { get; private set; }
	
	public global::GameEngine.SceneObject CardPaginationSceneObject { get; private set; }
	
	public global::GameEngine.UiButton LeftCardPaginationButton { get; private set; }
	
	public global::GameEngine.UiButton RightCardPaginationButton { get; private set; }
}
