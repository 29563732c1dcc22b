namespace Client.Activities.Activities2D.CountingSheep.Physicals;

/// <summary>What the question calls the animals.</summary>
public static class AnimalTypeExtensions
{
    public static string GetAnimalName(this AnimalType animal) => animal.ToString().ToLowerInvariant();

    public static string GetAnimalNamePlural(this AnimalType animal) => animal.GetAnimalName() + (animal == AnimalType.Sheep ? "" : "s");
}
