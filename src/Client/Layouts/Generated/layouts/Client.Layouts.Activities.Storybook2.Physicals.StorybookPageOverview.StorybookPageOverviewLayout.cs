///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Storybook2.Physicals.StorybookPageOverview.StorybookPageOverviewLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Storybook2.Physicals.StorybookPageOverview;

/// <summary>
/// Binds the page overview panel: a close button in one branch, and a scrolling grid in another.
/// The scroll view and its content parent are each exposed twice, as a scene object and as a
/// component on that object. Lookups happen once, in the constructor, and the class adds no pages
/// itself.
/// </summary>
public class StorybookPageOverviewLayout
{
	public StorybookPageOverviewLayout(global::GameEngine.SceneObject root)
	{
		CloseButton = root.Require("BlackBase/CloseButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ScrollViewGrid = root.Require("RectBackground/ScrollViewGrid");
		// Same path as ScrollViewGrid, so the scroll component and that scene object belong
		// together.
		ScrollRect = root.Require("RectBackground/ScrollViewGrid").Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		ContentParent = root.Require("RectBackground/ScrollViewGrid/Viewport/ContentParent");
		ContentParentGridLayout = root.Require("RectBackground/ScrollViewGrid/Viewport/ContentParent").Get<global::GameEngine.UiGrid>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton CloseButton { get; private set; }
	
	public global::GameEngine.SceneObject ScrollViewGrid { get; private set; }
	
	public global::Velmont.EngineUI.ScrollRectImproved ScrollRect { get; private set; }
	
	/// <summary>
	/// The object that carries the grid component in ContentParentGridLayout, so its direct
	/// children are the ones that grid would arrange.
	/// </summary>
	public global::GameEngine.SceneObject ContentParent { get; private set; }
	
	public global::GameEngine.UiGrid ContentParentGridLayout { get; private set; }
}
