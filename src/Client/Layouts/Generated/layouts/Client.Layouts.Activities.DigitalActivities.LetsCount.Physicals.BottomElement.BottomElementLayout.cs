///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.LetsCount.Physicals.BottomElement.BottomElementLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.LetsCount.Physicals.BottomElement;

/// <summary>
/// Exposes the image component found directly on the root of a bottom element, read once at
/// construction.
/// </summary>
public class BottomElementLayout
{
	public BottomElementLayout(global::GameEngine.SceneObject root)
	{
		// No child lookup is involved, so the image has to stay on the root object itself; ! adds
		// no runtime check.
		BottomElementImage = root.Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiImage BottomElementImage { get; private set; }
}
