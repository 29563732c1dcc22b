///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Common_.Prefabs_.ClassSelection.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens.TeacherPlatform.Common_.Prefabs_;

public enum ClassSelection
{
	ClassCard,
	ClassSelectionPanel,
}
