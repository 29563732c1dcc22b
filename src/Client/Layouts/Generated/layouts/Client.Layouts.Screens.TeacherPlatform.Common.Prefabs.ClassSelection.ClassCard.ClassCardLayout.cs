///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ClassSelection.ClassCard.ClassCardLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ClassSelection.ClassCard;

public class ClassCardLayout
{
	public ClassCardLayout(global::GameEngine.SceneObject root)
	{
		Button = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		Icon = root.Require("ClassIcon/Image").Get<global::GameEngine.UiImage>()!;
		NameHolderRectTransform = root.Require("NameHolder").Get<global::GameEngine.UiRect>()!;
		MaskLimitLeft = root.Require("NameHolder/MaskLimitLeft").Get<global::GameEngine.UiRect>()!;
		MaskLimitRight = root.Require("NameHolder/MaskLimitRight").Get<global::GameEngine.UiRect>()!;
		ClassNameRectTransform = root.Require("NameHolder/ClassName").Get<global::GameEngine.UiRect>()!;
		ClassName = root.Require("NameHolder/ClassName").Get<global::TeacherDashboardText>()!;
		Description = root.Require("Description").Get<global::TeacherDashboardText>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::GameEngine.UiImage Icon { get; private set; }
	
	public global::GameEngine.UiRect NameHolderRectTransform { get; private set; }
	
	public global::GameEngine.UiRect MaskLimitLeft { get; private set; }
	
	public global::GameEngine.UiRect MaskLimitRight { get; private set; }
	
	public global::GameEngine.UiRect ClassNameRectTransform { get; private set; }
	
	public global::TeacherDashboardText ClassName { get; private set; }
	
	public global::TeacherDashboardText Description { get; private set; }
}
