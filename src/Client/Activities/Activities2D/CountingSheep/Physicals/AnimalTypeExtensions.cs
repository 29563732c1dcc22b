namespace Client.Activities.Activities2D.CountingSheep.Physicals;

/// <summary>The names of the animals in the texts of the counting game.</summary>
public static class AnimalTypeExtensions
{
    public static string GetAnimalName(this AnimalType animal) => animal.ToString().ToLowerInvariant();

    public static string GetAnimalNamePlural(this AnimalType animal) => animal.GetAnimalName() + (animal == AnimalType.Sheep ? "" : "s");
}
