// Other types or namespaces of the program, such as Client.EntrySequence.Product, have the same short names.
global using BuildProduct = Velmont.Wrenfold.Shared.Build.Product;
global using CurriculumLanguage = Velmont.Curriculum.Data.Language;
global using Language = Tech.Localisation.Language;
global using TrackedLearningCategory = Velmont.Wrenfold.Shared.Learning.LearningCategory;
