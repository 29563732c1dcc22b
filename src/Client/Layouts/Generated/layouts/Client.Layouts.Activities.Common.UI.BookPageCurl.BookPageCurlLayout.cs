///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Common.UI.BookPageCurl.BookPageCurlLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Common.UI.BookPageCurl;

/// <summary>
/// Binds the objects of a page-curl view to typed properties in one constructor pass, after which
/// callers need no path lookups of their own. Four page objects sit directly under the root, and
/// four shadow objects sit under PageClip. Pages and shadows each yield three references, namely
/// the object, its rectangle and its image, while PageClip yields the first two. Nothing here moves
/// or draws a page: the class hands out references, and the private setters keep outside code from
/// replacing them.
/// </summary>
public class BookPageCurlLayout
{
	public BookPageCurlLayout(global::GameEngine.SceneObject root)
	{
		// The path is looked up again for each reference wanted, so the three LeftNext lines must
		// keep the same string; renaming the scene object means changing all three together.
		LeftNextSceneObject = root.Require("LeftNext");
		// The ! only silences the nullable warning and checks nothing at run time, so a null
		// returned by Get would be stored in a property typed as non-null.
		LeftNextRectTransform = root.Require("LeftNext").Get<global::GameEngine.UiRect>()!;
		LeftNextImage = root.Require("LeftNext").Get<global::GameEngine.UiImage>()!;
		RightNextSceneObject = root.Require("RightNext");
		RightNextRectTransform = root.Require("RightNext").Get<global::GameEngine.UiRect>()!;
		RightNextImage = root.Require("RightNext").Get<global::GameEngine.UiImage>()!;
		LeftSceneObject = root.Require("Left");
		LeftRectTransform = root.Require("Left").Get<global::GameEngine.UiRect>()!;
		LeftImage = root.Require("Left").Get<global::GameEngine.UiImage>()!;
		RightSceneObject = root.Require("Right");
		RightRectTransform = root.Require("Right").Get<global::GameEngine.UiRect>()!;
		RightImage = root.Require("Right").Get<global::GameEngine.UiImage>()!;
		// PageClip is the parent of the four shadows below; its object and rectangle are exposed,
		// but no image is requested from it.
		PageClipSceneObject = root.Require("PageClip");
		PageClipRectTransform = root.Require("PageClip").Get<global::GameEngine.UiRect>()!;
		// The path names the parent first, so ShadowLeft is expected inside PageClip and not
		// beside it; moving a shadow elsewhere in the hierarchy means editing its three lines
		// here.
		ShadowLeftSceneObject = root.Require("PageClip/ShadowLeft");
		ShadowLeftRectTransform = root.Require("PageClip/ShadowLeft").Get<global::GameEngine.UiRect>()!;
		ShadowLeftImage = root.Require("PageClip/ShadowLeft").Get<global::GameEngine.UiImage>()!;
		ShadowRightSceneObject = root.Require("PageClip/ShadowRight");
		ShadowRightRectTransform = root.Require("PageClip/ShadowRight").Get<global::GameEngine.UiRect>()!;
		ShadowRightImage = root.Require("PageClip/ShadowRight").Get<global::GameEngine.UiImage>()!;
		// The Under shadows are siblings of ShadowLeft and ShadowRight, directly below PageClip,
		// and are not nested inside them.
		ShadowLeftUnderSceneObject = root.Require("PageClip/ShadowLeftUnder");
		ShadowLeftUnderRectTransform = root.Require("PageClip/ShadowLeftUnder").Get<global::GameEngine.UiRect>()!;
		ShadowLeftUnderImage = root.Require("PageClip/ShadowLeftUnder").Get<global::GameEngine.UiImage>()!;
		ShadowRightUnderSceneObject = root.Require("PageClip/ShadowRightUnder");
		ShadowRightUnderRectTransform = root.Require("PageClip/ShadowRightUnder").Get<global::GameEngine.UiRect>()!;
		ShadowRightUnderImage = root.Require("PageClip/ShadowRightUnder").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.SceneObject LeftNextSceneObject { get; private set; }
	
	public global::GameEngine.UiRect LeftNextRectTransform { get; private set; }
	
	public global::GameEngine.UiImage LeftNextImage { get; private set; }
	
	public global::GameEngine.SceneObject RightNextSceneObject { get; private set; }
	
	public global::GameEngine.UiRect RightNextRectTransform { get; private set; }
	
	public global::GameEngine.UiImage RightNextImage { get; private set; }
	
	public global::GameEngine.SceneObject LeftSceneObject { get; private set; }
	
	public global::GameEngine.UiRect LeftRectTransform { get; private set; }
	
	public global::GameEngine.UiImage LeftImage { get; private set; }
	
	public global::GameEngine.SceneObject RightSceneObject { get; private set; }
	
	public global::GameEngine.UiRect RightRectTransform { get; private set; }
	
	public global::GameEngine.UiImage RightImage { get; private set; }
	
	public global::GameEngine.SceneObject PageClipSceneObject { get; private set; }
	
	public global::GameEngine.UiRect PageClipRectTransform { get; private set; }
	
	public global::GameEngine.SceneObject ShadowLeftSceneObject { get; private set; }
	
	public global::GameEngine.UiRect ShadowLeftRectTransform { get; private set; }
	
	public global::GameEngine.UiImage ShadowLeftImage { get; private set; }
	
	public global::GameEngine.SceneObject ShadowRightSceneObject { get; private set; }
	
	public global::GameEngine.UiRect ShadowRightRectTransform { get; private set; }
	
	public global::GameEngine.UiImage ShadowRightImage { get; private set; }
	
	public global::GameEngine.SceneObject ShadowLeftUnderSceneObject { get; private set; }
	
	public global::GameEngine.UiRect ShadowLeftUnderRectTransform { get; private set; }
	
	public global::GameEngine.UiImage ShadowLeftUnderImage { get; private set; }
	
	public global::GameEngine.SceneObject ShadowRightUnderSceneObject { get; private set; }
	
	public global::GameEngine.UiRect ShadowRightUnderRectTransform { get; private set; }
	
	public global::GameEngine.UiImage ShadowRightUnderImage { get; private set; }
}
