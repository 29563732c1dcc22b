///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Common.UI.BookPageCurl.BookPageCurlLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Common.UI.BookPageCurl;

public class BookPageCurlLayout
{
	public BookPageCurlLayout(global::GameEngine.SceneObject root)
	{
		LeftNextSceneObject = root.Find("LeftNext")!;
		LeftNextRectTransform = root.Find("LeftNext")!.Get<global::GameEngine.UiRect>()!;
		LeftNextImage = root.Find("LeftNext")!.Get<global::GameEngine.UiImage>()!;
		RightNextSceneObject = root.Find("RightNext")!;
		RightNextRectTransform = root.Find("RightNext")!.Get<global::GameEngine.UiRect>()!;
		RightNextImage = root.Find("RightNext")!.Get<global::GameEngine.UiImage>()!;
		LeftSceneObject = root.Find("Left")!;
		LeftRectTransform = root.Find("Left")!.Get<global::GameEngine.UiRect>()!;
		LeftImage = root.Find("Left")!.Get<global::GameEngine.UiImage>()!;
		RightSceneObject = root.Find("Right")!;
		RightRectTransform = root.Find("Right")!.Get<global::GameEngine.UiRect>()!;
		RightImage = root.Find("Right")!.Get<global::GameEngine.UiImage>()!;
		PageClipSceneObject = root.Find("PageClip")!;
		PageClipRectTransform = root.Find("PageClip")!.Get<global::GameEngine.UiRect>()!;
		ShadowLeftSceneObject = root.Find("PageClip/ShadowLeft")!;
		ShadowLeftRectTransform = root.Find("PageClip/ShadowLeft")!.Get<global::GameEngine.UiRect>()!;
		ShadowLeftImage = root.Find("PageClip/ShadowLeft")!.Get<global::GameEngine.UiImage>()!;
		ShadowRightSceneObject = root.Find("PageClip/ShadowRight")!;
		ShadowRightRectTransform = root.Find("PageClip/ShadowRight")!.Get<global::GameEngine.UiRect>()!;
		ShadowRightImage = root.Find("PageClip/ShadowRight")!.Get<global::GameEngine.UiImage>()!;
		ShadowLeftUnderSceneObject = root.Find("PageClip/ShadowLeftUnder")!;
		ShadowLeftUnderRectTransform = root.Find("PageClip/ShadowLeftUnder")!.Get<global::GameEngine.UiRect>()!;
		ShadowLeftUnderImage = root.Find("PageClip/ShadowLeftUnder")!.Get<global::GameEngine.UiImage>()!;
		ShadowRightUnderSceneObject = root.Find("PageClip/ShadowRightUnder")!;
		ShadowRightUnderRectTransform = root.Find("PageClip/ShadowRightUnder")!.Get<global::GameEngine.UiRect>()!;
		ShadowRightUnderImage = root.Find("PageClip/ShadowRightUnder")!.Get<global::GameEngine.UiImage>()!;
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
