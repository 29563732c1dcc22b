///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.GMSequence.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.GMSequence.bgm.Activities
{
	/// <summary>
	/// Its only member is 0, as is ChooseHatsAppear in the sfx enum of the same name, so a bare
	/// number does not identify an event.
	/// </summary>
	public enum GMSequence
	{
		boxwaitingBGM,
	}
}

namespace Client.FMOD.Banks.GMSequence.sfx.Activities
{
	public enum GMSequence
	{
		ChooseHatsAppear,
		boxopen,
		SelectHat,
		boxDissapear,
		CoinCollect,
		CoinsExplode,
		Coinsparkle,
		boxbounce,
		Coinsburst,
		monkeyslidein,
		bgshowup,
	}
}

