namespace Client.Activities.Activities2D.CountingSheep.Physicals;

/// <summary>The animals that can be counted. Their pictures have the same names, and their sounds are called after them, like SheepReaction.</summary>
public enum AnimalType
{
    Sheep,
    Cow,
    Goat,
    Dog,
    Cat,
    Lizard,
    Duck,
    Horse,
    Donkey,
    Bear,
    Tiger,
    Pig,
    Zebra,
    Giraffe,
    Monkey,
    Elephant,
    Hippo,
    Crocodile,
}
