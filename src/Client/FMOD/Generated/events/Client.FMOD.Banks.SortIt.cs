///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.SortIt.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.SortIt.sfx.Activities
{
	/// <summary>
	/// IncorrectAnswer is 0 and CorrectAnswer is 2, so a true or false result cannot be cast to a
	/// member.
	/// </summary>
	public enum SortIt
	{
		IncorrectAnswer,
		EndActivity,
		CorrectAnswer,
	}
}

