using Client.Activities.Activities2D.CountingSheep.Physicals;

namespace Client.Activities.Activities2D.CountingSheep.Sequences;

/// <summary>The kind of animal that is counted in a run, and two kinds that only distract.</summary>
/// <param name="MainAnimal">Null until it has been chosen.</param>
public readonly record struct AnimalSelection(AnimalType? MainAnimal, AnimalType SecondaryAnimal, AnimalType TiertaryAnimal);
