///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Common_.Prefabs_.ClassSelection.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform.Common_.Prefabs_;

public enum ClassSelection
{
	/// <summary>
	/// Keys the ClassSelection prefabs, one level below Common_.Prefabs; the underscore in Prefabs_
	/// keeps that namespace distinct from the Prefabs enum.
	/// </summary>
	ClassCard,
	ClassSelectionPanel,
}
