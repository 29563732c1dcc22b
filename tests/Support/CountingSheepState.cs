using Client.Activities.Activities2D.CountingSheep;
using Client.Activities.Activities2D.CountingSheep.Physicals;

namespace Tests.Support;

/// <summary>Tells tests when the animals of the counting game can be counted.</summary>
internal static class CountingSheepState
{
    extension(CountingSheepActivity game)
    {
        /// <summary>Whether there are animals, and all of them stand at their places.</summary>
        public bool AnimalsHaveArrived =>
            EndToEndTestBase.PartsOf<Animal>(game) is [_, ..] animals && animals.TrueForAll(static animal => animal.Position == animal.DestinationPosition);
    }
}
