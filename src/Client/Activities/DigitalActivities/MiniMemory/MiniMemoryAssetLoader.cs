/*
 * Starts the loading of single assets for mini memory and returns futures, which the main loop
 * awaits before it reads their values. The scope of the caller is passed on to each load.
 */
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Boy = Client.Assets.Activities.VoiceOver.Boy;
using Cards = Client.Assets.Activities.DigitalActivities.MiniMemory.Sprites.Cards;
using Sounds = Client.Assets.Activities.Sounds;

namespace Client.Activities.DigitalActivities.MiniMemory;

/// <summary>Loads the card backs and the sounds of mini memory.</summary>
public static class MiniMemoryAssetLoader
{
    private static readonly List<Cards> AllColouredCards = [Cards.CardPink, Cards.CardPurple, Cards.CardTurquoise, Cards.CardYellow];

    /// <summary>
    /// Draws again on each call, so two rounds can have different backs. Within a round, one result
    /// serves all cards.
    /// </summary>
    public static Future<Sprite> GetRandomCardBackground(Scope scope) => Asset.LoadAsync<Sprite>(Rand.RandomItem(AllColouredCards), scope);

    public static Future<AudioClip> GetCorrectSound(Scope scope) => Asset.LoadAsync<AudioClip>(Sounds.YouGotItRight, scope);

    public static Future<AudioClip> GetYaySound(Scope scope) => Asset.LoadAsync<AudioClip>(Boy.Yay, scope);
}
