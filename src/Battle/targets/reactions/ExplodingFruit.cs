/// <summary>Fruit. It deserves a close look when it bursts.</summary>
public sealed class ExplodingFruit : ToyTarget;
