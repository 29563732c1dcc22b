///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.Common.UIs.LanguageCheck.LanguageCheckLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.Common.UIs.LanguageCheck;

/// <summary>
/// Collects the references for a language-check view in one pass at construction, so callers can
/// fill and page it without path lookups. The root holds a background, a clickable grammar
/// sentence, a text pager, a two-row layout area, a sentence with an image beside it, and a second
/// pager for cards. Several objects are exposed twice, as a scene object and as a component, and
/// the paging logic itself belongs to the caller.
/// </summary>
public class LanguageCheckLayout
{
	public LanguageCheckLayout(global::GameEngine.SceneObject root)
	{
		BackgroundRectTransform = root.Require("Background").Get<global::GameEngine.UiRect>()!;
		// GrammarSentence carries both a text and a dashboard button, so the sentence itself is
		// the clickable element and both lookups must use the same path.
		GrammarSentenceText = root.Require("GrammarSentence").Get<global::GameEngine.UiText>()!;
		GrammarSentenceButton = root.Require("GrammarSentence").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		PaginationSceneObject = root.Require("Pagination");
		// These arrows are exposed as objects as well as buttons, which lets a caller act on the
		// whole arrow and not just its click.
		ButtonLeftSceneObject = root.Require("Pagination/ButtonLeft");
		ButtonLeftButton = root.Require("Pagination/ButtonLeft").Get<global::GameEngine.UiButton>()!;
		PaginationText = root.Require("Pagination/Text").Get<global::GameEngine.UiText>()!;
		ButtonRightSceneObject = root.Require("Pagination/ButtonRight");
		ButtonRightButton = root.Require("Pagination/ButtonRight").Get<global::GameEngine.UiButton>()!;
		LayoutSceneObject = root.Require("Layout");
		// Row1 and Row2 are the two fixed rows under Layout; a further row would need its own
		// lookup and property.
		Row1SceneObject = root.Require("Layout/Row1");
		Row2SceneObject = root.Require("Layout/Row2");
		TextSceneObject = root.Require("Text");
		SentenceLeftImage = root.Require("Text/LeftImage").Get<global::GameEngine.UiImage>()!;
		SentenceText = root.Require("Text/Sentence").Get<global::GameEngine.UiText>()!;
		// The size fitter is taken from the same object as the sentence text, so it belongs to
		// that text and not to the enclosing Text object.
		SentenceContentSizeFitter = root.Require("Text/Sentence").Get<global::GameEngine.UiSizeFitter>()!;
		CardPaginationSceneObject = root.Require("CardPagination");
		// The card pager is separate from Pagination and uses other child names, LeftButton and
		// RightButton instead of ButtonLeft and ButtonRight, so the paths cannot be copied from
		// one to the other.
		LeftCardPaginationButton = root.Require("CardPagination/LeftButton").Get<global::GameEngine.UiButton>()!;
		RightCardPaginationButton = root.Require("CardPagination/RightButton").Get<global::GameEngine.UiButton>()!;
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
