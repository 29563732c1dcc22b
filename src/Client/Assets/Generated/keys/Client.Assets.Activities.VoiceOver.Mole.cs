///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.VoiceOver.Mole.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.VoiceOver;

/// <summary>
/// Keys the mole's voice lines by their wording, from 0 to 8; as each speaker has its own enum, a
/// Mole value cannot be passed as an Otter.
/// </summary>
public enum Mole
{
	ItsABeautifulDayTodayE,
	VegetablesLikeWaterE,
	HiImTunnickE,
	ImAMole,
	MyFeetAreDirtyE,
	WhatABeautifulDayE,
	Themonstersarecoming,
	HaveyoutalkedtotheRobottoday,
	ByeByeE,
}
